/*
 * Listens to the block moves of the container above and flies a pooled copy of the block from its
 * old slot to its new one. The slots are looked up as children of the two panels by the indices in
 * the move, so the panels' children must be in slot order. The real button at the destination is
 * kept transparent until the copy has arrived and gone back to the pool. The subscription lasts
 * only while the component is enabled.
 */
using Tools;

/// <summary>Animates a copy of each moved block to its new slot, then fades it out.</summary>
public sealed class AnswerByBlockMoveAnimationView : Component
{
    private const float AnimationDuration = 0.35f;
    private const Easing AnimationEase = Easing.InCubic, FadeEase = Easing.InExponential;

    [Authored] private SceneObject _resultPanel = null!;
    [Authored] private SceneObject _pendingPanel = null!;
    [Authored] private TextFormatter? _textFormatter;
    [Authored] private bool _withColor = true;
    [Authored] private JapaneseWordsDictionaries _dictionaries = null!;

    private AnswerByBlocksDataContainer _data = null!;
    private PrefabBasedPoolHandler _pool = null!;

    protected override void OnCreated()
    {
        _data = this.GetAbove<AnswerByBlocksDataContainer>()!;
        _pool = this.Get<PrefabBasedPoolHandler>()!;
    }

    /// <summary>
    /// An index of -1 on either side means that there is no child to start from or land on, so such
    /// a move is not animated.
    /// </summary>
    protected override void OnEnabled() => _data.OnBlockMoved
        .Where(static move => move is { ResultIndex: >= 0, PendingIndex: >= 0 })
        .Subscribe(Animate)
        .AddToEnabled(this);

    private void Animate(MovedBlockInfo move)
    {
        var inResult = _resultPanel.Children[move.ResultIndex];
        var inPending = _pendingPanel.Children[move.PendingIndex];
        var (source, destination) = move.IsFromPending ? (inPending, inResult) : (inResult, inPending);
        var hidden = destination.GetBelow<CanvasGroup>(includeInactive: true)!;
        // The start is taken before the layout pass, where the player last saw the block; the
        // destination is read after it, once the panels have settled.
        var start = source.Transform.Position;
        Canvas.LayOut();

        var flying = _pool.Get();
        flying.GetBelow<Label>()!.Text = GetText(_data.GetBlock(move.BlockIndex)!);
        flying.Transform.Position = start;
        // A reused copy ended its last flight at alpha 0, so it is made opaque again. Hiding the
        // destination keeps the word from showing twice.
        var group = flying.Get<CanvasGroup>()!;
        (group.Alpha, hidden.Alpha) = (1, 0);
        // Move and fade run together for 0.35 seconds, and the callback follows both.
        new Sequence()
            .Append(flying.Transform.MoveTo(destination.Transform.Position, AnimationDuration).Ease(AnimationEase))
            .Join(group.FadeTo(0, AnimationDuration).Ease(FadeEase))
            .Call(() =>
            {
                _pool.Release(flying);
                hidden.Alpha = 1;
            });
    }

    private string GetText(JapaneseSentenceBlock block)
    {
        var text = block.ToDisplayString(_dictionaries, withFurigana: false, highlightedWord: null, withLink: true, _withColor);
        return _textFormatter?.ProcessString(text) ?? text;
    }
}
