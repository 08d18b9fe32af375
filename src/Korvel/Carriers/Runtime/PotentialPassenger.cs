/*
 * Keeps a character's side of a ride: the current carrier, the events for getting on and off, and
 * the sorting layer of its sprites. Board and Unboard only update this state and emit; neither
 * adds the character to the carrier's passengers. The renderers are collected once in OnCreated,
 * so the two sorting methods do nothing before that and miss renderers added later.
 */
using Tools2D;

namespace Carriers;

/// <summary>Lets a character board carriers.</summary>
public sealed class PotentialPassenger : Component, IPassenger
{
    [Authored] private int _seatIndex;
    [Authored] private bool _isPlayer;

    private readonly Subject<PassengerCarrier> _onBoardEvent = new(), _onUnboardEvent = new();
    /// <summary>The renderers with their original sorting layers. Shadows and markers on the ground are left out.</summary>
    private (SpriteRenderer Renderer, SortingLayer Layer)[] _renderers = [];

    public int SeatIndex => _seatIndex;

    public bool IsPlayer => _isPlayer;

    public DirectionDataContainer? DirectionData => this.Get<DirectionDataContainer>();

    public PassengerCarrier? CurrentCarrier { get; private set; }

    public Observable<PassengerCarrier> OnBoardEvent => _onBoardEvent;

    public Observable<PassengerCarrier> OnUnBoardEvent => _onUnboardEvent;

    public void SetSortingLayer(SortingLayer layer)
    {
        foreach (var (renderer, _) in _renderers)
            renderer.Layer = layer;
    }

    public void RestoreDefaultSortingLayer()
    {
        foreach (var (renderer, layer) in _renderers)
            renderer.Layer = layer;
    }

    public void Board(PassengerCarrier carrier)
    {
        this.Get<WalkManager>()?.Stop();
        // Subscribers run before CurrentCarrier is set, so they must use the carrier passed to
        // them.
        _onBoardEvent.OnNext(carrier);
        CurrentCarrier = carrier;
    }

    public void Unboard(PassengerCarrier carrier)
    {
        // Cleared before the event, the reverse of Board, so subscribers already see null.
        CurrentCarrier = null;
        _onUnboardEvent.OnNext(carrier);
    }

    protected override void OnCreated() => _renderers =
    [
        .. this.GetAllBelow<SpriteRenderer>(includeInactive: true).Where(static renderer => renderer.Layer != SortingLayer.Flat).Select(static renderer => (renderer, renderer.Layer)),
    ];
}
