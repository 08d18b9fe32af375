namespace Engine2D;

public enum LogLevel
{
    Info,
    Warning,
    Error,

    /// <summary>An exception that was caught.</summary>
    Exception,
}

/// <summary>The developer log. Subscribers receive every line.</summary>
public static class Log
{
    public static event Action<LogLevel, string>? Written;

    /// <summary>Every exception that a step, subscriber or background work threw.</summary>
    public static event Action<Exception>? ExceptionThrown;

    public static void Info(string message) => Write(LogLevel.Info, message);

    public static void Warning(string message) => Write(LogLevel.Warning, message);

    public static void Error(string message) => Write(LogLevel.Error, message);

    /// <summary>Logs an exception that was caught so that the game could continue.</summary>
    public static void Exception(Exception exception, string place = "")
    {
        Write(LogLevel.Exception, place.Length == 0 ? exception.ToString() : $"{place}: {exception}");
        ExceptionThrown?.Invoke(exception);
    }

    private static void Write(LogLevel level, string message)
    {
        if (level != LogLevel.Info)
            WriteToTerminal($"{level}: {message}");
        Written?.Invoke(level, message);
    }

    /// <summary>Also works after the terminal that started the game has gone.</summary>
    private static void WriteToTerminal(string line)
    {
        try
        {
            Console.Error.WriteLine(line);
        }
        catch (IOException)
        {
            // Nobody can read the line any more.
        }
    }
}
