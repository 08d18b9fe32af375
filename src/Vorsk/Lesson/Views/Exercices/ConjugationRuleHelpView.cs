using UITools;

/// <summary>After a wrong answer, shows the rule by which the asked word gets its form, until the next exercise.</summary>
public sealed class ConjugationRuleHelpView : WidgetWithContent
{
    [Authored] private LessonTextExerciceAnswerValidator _validator = null!;
    [Authored] private Label _text = null!;

    protected override void OnEnabled()
    {
        var current = this.GetAbove<LessonDataContainer>()!.CurrentExercice;
        current.Subscribe(_ => Show(false)).AddToEnabled(this);
        _validator.OnAnswerGiven
            .Where(static answer => !answer.IsCorrect)
            .Select(_ => (current.Value as WriteConjugationFormExercice)?.GetRule() ?? "")
            .Where(static rule => rule.Length > 0)
            .Subscribe(ShowRule)
            .AddToEnabled(this);
    }

    private void ShowRule(string rule)
    {
        _text.Text = rule;
        Show(true);
    }
}
