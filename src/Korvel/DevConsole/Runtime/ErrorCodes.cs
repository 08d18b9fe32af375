namespace DevConsole;

/// <summary>The result codes of console commands.</summary>
public static class ErrorCodes
{
    public const int OK = 0;

    /// <summary>An argument is an unknown key or an invalid number.</summary>
    public const int WrongArgument = 1;

    public const int EmptyInput = 2;
    public const int UnknownCommand = 3;
    public const int Error = 4;
    public const int MissingArgument = 5;
}
