using Tools;

namespace VelmiraKanji;

/// <summary>Fires each time a step is dealt.</summary>
public sealed class TriggerAfterNotesDealt : BaseTrigger
{
    protected override void OnStarted() => this.ListenAbove<IKanjiNote[]>().WhereNotNull().Subscribe(_ => Trigger()).AddTo(this);
}
