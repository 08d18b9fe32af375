using System.Text;

namespace Engine2D;

/// <summary>A request for <see cref="Web"/>. A class rather than a record, so that printing it shows no address or header.</summary>
public sealed class WebCall(HttpMethod method, string address)
{
    public const int TextLimit = 1 << 20, FileLimit = 16 << 20;

    public HttpMethod Method => method;

    public string Address => address;

    /// <summary>Called on the thread that sends the request.</summary>
    public Func<HttpContent>? Body { get; init; }

    public Dictionary<string, string> Headers { get; } = [];

    /// <summary>In bytes; a longer answer is a failure.</summary>
    public int AnswerLimit { get; init; } = TextLimit;

    /// <summary>In seconds of real time, for the whole exchange.</summary>
    public double TimeoutSec { get; set; } = 30;

    public static WebCall PostJson(string address, string json) =>
        new(HttpMethod.Post, address) { Body = () => new StringContent(json, Encoding.UTF8, "application/json") };

    public static WebCall PostForm(string address, IReadOnlyCollection<KeyValuePair<string, string>> fields) =>
        new(HttpMethod.Post, address) { Body = () => new FormUrlEncodedContent(fields) };

    public static WebCall GetFile(string address) => new(HttpMethod.Get, address) { AnswerLimit = FileLimit };

    public static WebCall PutFile(string address, string path) =>
        new(HttpMethod.Put, address) { Body = () => new ByteArrayContent(File.ReadAllBytes(path)) };
}
