using Microsoft.AspNetCore.Http;

namespace Tests.OnlineTests;

/// <summary>What can go wrong between the game and its server, for <see cref="TestBackend.Disturbance"/>.</summary>
internal static class Faults
{
    public static Func<HttpContext, RequestDelegate, Task> Named(string name) => name switch
    {
        "cut off" => CutOff,
        "answer lost" => AnswerLost,
        "nonsense" => Answer("<html>Please log in to the hotel's network.</html>"),
        "empty" => Answer("""{"code":200,"status":"OK","data":null}"""),
        _ => Redirect,
    };

    /// <summary>The request never reaches the server.</summary>
    public static Task CutOff(HttpContext context, RequestDelegate _)
    {
        context.Abort();
        return Task.CompletedTask;
    }

    /// <summary>The server does its work, and the connection breaks in the middle of the answer.</summary>
    public static async Task AnswerLost(HttpContext context, RequestDelegate server)
    {
        var (connection, answer) = (context.Response.Body, new MemoryStream());
        context.Response.Body = answer;
        await server(context);
        context.Response.Body = connection;
        context.Response.ContentLength = answer.Length + 1;
        await connection.WriteAsync(answer.GetBuffer().AsMemory(0, (int)answer.Length / 2));
        context.Abort();
    }

    public static Task Hang(HttpContext context, RequestDelegate _) => Task.Delay(Timeout.Infinite, context.RequestAborted).ContinueWith(static _ => { }, TaskScheduler.Default);

    public static Func<HttpContext, RequestDelegate, Task> Answer(string text) => (context, _) => context.Response.WriteAsync(text);

    private static Task Redirect(HttpContext context, RequestDelegate _)
    {
        context.Response.Redirect("/elsewhere", permanent: false, preserveMethod: true);
        return Task.CompletedTask;
    }
}
