namespace Tools;

/// <summary>Shows how much of something is done.</summary>
public interface IProgressBar
{
    /// <param name="prc">From 0 to 1.</param>
    void SetValue(float prc);
}
