namespace JapaneseCalligraphy;

/// <summary>How strokes are drawn and revealed. Lengths are in the units of the stroke data.</summary>
public sealed class GraphicsCharacterParameters : DataAsset
{
    [Authored] private float _zDelta = 4;
    [Authored] private int _controlPointRadius = 15;
    [Authored] private float _controlPointZ = -10;
    [Authored] private bool _showControlPointText = true;
    [Authored] private int _maskWidth = 170;
    [Authored] private int _extremityPadding = 50;
    [Authored] private float _strokeDrawDuration = 0.3f;

    /// <summary>The depth offset between consecutive strokes.</summary>
    public float ZDelta => _zDelta;

    public int ControlPointRadius => _controlPointRadius;

    public float ControlPointZ => _controlPointZ;

    public bool ShowControlPointText => _showControlPointText;

    public int MaskWidth => _maskWidth;

    /// <summary>How far the masks reach beyond both ends of a stroke.</summary>
    public int ExtremityPadding => _extremityPadding;

    /// <summary>Seconds for one stroke, whatever its length.</summary>
    public float StrokeDrawDuration => _strokeDrawDuration;
}
