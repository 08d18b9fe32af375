/// <summary>How well the player knows a word. A word often has several of these at once.</summary>
[Flags]
public enum LearningStatus : byte
{
    NotDiscovered = 0,
    /// <summary>Reviewed at least once, but not mastered yet.</summary>
    Learning = 1,
    New = 2,
    Mastered = 4,
    ToReview = 8,
    /// <summary>The last reviews failed too often.</summary>
    Difficult = 16,
    ToReviewToday = 32,
}

/// <summary>Provides the status for the views on its object and its children.</summary>
public interface ILearningStatus
{
    LearningStatus LearningStatus { get; }
}
