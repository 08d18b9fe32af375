/*
 * Hands out pooled kunai and keeps the shared list equal to those in use: InstantiateKana adds
 * one, its return to the pool removes it, and destruction of the pool empties the list.
 */
namespace Zephrin;

/// <summary>The pool of kunai. It keeps the shared list of those on the field.</summary>
public sealed class KanaKunaiGenerator : FieldPool<KunaiHandler>
{
    [Authored] private KunaiCollectionReactiveDataHolder _currentKanaList = null!;

    public KunaiHandler InstantiateKana(string kana, Vector2 startPosition, long time)
    {
        var kunai = Get();
        kunai.Init(kana, this, time);
        kunai.Transform.Position = startPosition;
        // Added last, so that listeners to the list see a kunai with its kana and position set.
        _currentKanaList.Add(kunai);
        return kunai;
    }

    protected override void OnReturnedToPool(KunaiHandler element)
    {
        base.OnReturnedToPool(element);
        _currentKanaList.Remove(element);
    }

    protected override void OnDestroyed()
    {
        base.OnDestroyed();
        _currentKanaList.Clear();
    }
}
