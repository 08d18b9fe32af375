namespace Tools;

public static class ExceptionExtensions
{
    /// <summary>True when the device has no free space left.</summary>
    public static bool IsDiskFullException(this IOException ioException) => ioException.HResult == 112 || Files.IsDiskFull(ioException);
}
