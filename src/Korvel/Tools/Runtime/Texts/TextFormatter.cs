namespace Tools;

public interface ITextFormatter
{
    string Format(string text);

    string ProcessString(string text);
}

/// <summary>One formatting step applied to texts before they are shown.</summary>
public abstract class TextFormatter : DataAsset, ITextFormatter
{
    public virtual string Format(string text) => ProcessString(text);

    public abstract string ProcessString(string text);
}
