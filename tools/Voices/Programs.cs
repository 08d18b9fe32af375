using System.Diagnostics;

namespace Tools.Voices;

internal static class Programs
{
    /// <summary>Runs a program on this input; it must succeed.</summary>
    public static void Run(string name, IEnumerable<string> arguments, byte[] input)
    {
        var start = new ProcessStartInfo(name, arguments) { RedirectStandardInput = true, RedirectStandardError = true };
        using var program = Process.Start(start)!;
        var complaints = program.StandardError.ReadToEndAsync();
        try
        {
            program.StandardInput.BaseStream.Write(input);
            program.StandardInput.Close();
        }
        catch (IOException)
        {
            // The program has ended before it read everything; its complaints tell why.
        }

        program.WaitForExit();
        if (program.ExitCode != 0)
            throw new InvalidOperationException($"{name} failed: {complaints.Result}");
    }
}
