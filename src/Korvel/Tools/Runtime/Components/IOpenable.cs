namespace Tools;

/// <summary>A panel that opens and closes.</summary>
public interface IOpenable
{
    void Show(bool show);
}
