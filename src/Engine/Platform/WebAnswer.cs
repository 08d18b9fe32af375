using System.Text;

namespace Engine2D;

/// <summary>The HTTP status and the body of a response.</summary>
public sealed record WebAnswer(int Status, byte[] Body)
{
    public bool IsSuccess => Status is >= 200 and < 300;

    public string Text => Encoding.UTF8.GetString(Body);
}
