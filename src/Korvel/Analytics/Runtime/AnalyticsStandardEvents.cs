namespace Analytics;

/// <summary>Names of events that are sent from several places.</summary>
public static class AnalyticsStandardEvents
{
    public const string ButtonClick = "ButtonClick";
    public const string GameCompletion = "GameCompletion";
    public const string AskAccountDeletion = "AskAccountDeletion";
}
