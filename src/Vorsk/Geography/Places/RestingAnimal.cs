/// <summary>An animal that keeps one pose, and every few seconds stirs for a moment: a cat moves its tail, a pigeon pecks.</summary>
public sealed class RestingAnimal : Component
{
    /// <summary>Seconds.</summary>
    private const float ShortestRest = 1.2f, LongestRest = 5, Stir = 0.35f;

    private SpriteRenderer _renderer = null!;
    private Sprite[] _poses = [];
    private double _nextChange;

    /// <summary>Sets the sprites: the first for resting, the others for stirring.</summary>
    public void Pose(Sprite[] poses, bool looksLeft)
    {
        _poses = poses;
        (_renderer.Sprite, _renderer.FlipX) = (poses[0], looksLeft);
    }

    protected override void OnCreated() => _renderer = this.Get<SpriteRenderer>()!;

    protected override void OnUpdate()
    {
        if (Time.Now < _nextChange || _poses.Length < 2)
            return;

        var rests = _renderer.Sprite != _poses[0];
        _renderer.Sprite = rests ? _poses[0] : _poses[1 + Chance.Source.Next(_poses.Length - 1)];
        _nextChange = Time.Now + (rests ? Chance.Between(ShortestRest, LongestRest) : Stir);
    }
}
