using Localization;
using Survey;
using TextTools;

/// <summary>Shows the maximum length of the answer to the parent question.</summary>
public sealed class UserFeedbackPlaceholderText : BasicText
{
    public const string TranslationKey = "Survey/SimpleFeedback/Placeholder";

    protected override void OnEnabled() =>
        SetText(new LocalizedString(TranslationKey).Replace("#VALUE", $"{this.GetAbove<SurveyQuestionDataContainer>()!.Question.LimitChar}"));
}
