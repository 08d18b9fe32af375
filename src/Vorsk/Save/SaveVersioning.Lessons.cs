/*
 * Grants lessons, conjugation forms and features to slots whose progress already implies them.
 * Each step first tests a sign of progress, such as a completed lesson, a feature or the hanko,
 * and returns without writing if it is absent. HasCompleted and HasFeature do most of these tests,
 * while UnlockForms and UnlockFeature read a record, add what it lacks and write it back only if
 * it changed. A step that runs again on the same slot therefore adds nothing new.
 */
using Badges;
using FeatureUnlock;
using SaveSystem;

// The lessons, forms and features that later versions tie to what a slot has done already.
public sealed partial class SaveVersioning
{
    /// <summary>The former key of <see cref="_kagawaMasterLesson"/>.</summary>
    private const string MasenLesson = "masen";

    [Authored] private BadgesSaveDataHolder _badgeSavedData = null!;
    [Authored] private ConjugationLessonData _kagawaMasterLesson = null!;
    [Authored] private ConjugationLessonData _dictionaryFormConjugationVelmiraLesson = null!;
    [Authored] private LessonData _deharimasenLesson = null!;
    [Authored] private LessonData _naAdjectiveIntroLesson = null!;
    [Authored] private LessonData _focusTestBeforeLesson = null!;
    [Authored] private LessonData _naAdjNegationLesson = null!;
    /// <summary>
    /// Shared by several steps, which add these forms along with their own, so a change here
    /// reaches all of them.
    /// </summary>
    [Authored] private UnlockableConjugationForm[] _formsToUnlockFromBegining = [];
    [Authored] private UnlockableConjugationForm _deharimasenForm = null!;
    [Authored] private UnlockableConjugationForm _adjectiveNaNounForm = null!;
    [Authored] private UnlockableConjugationForm _presentPlainNegativeColNaAdj = null!;
    [Authored] private UnlockableConjugationForm _presentNegativeFormalColNaAdj = null!;
    [Authored] private UnlockableConjugationForm _presentPoliteNegativeCasualColNaAdj = null!;
    [Authored] private FeatureData _kanjidexFeature = null!;
    [Authored] private FeatureData _dictionaryFormFeature = null!;
    [Authored] private FeatureData _focusTestFeature = null!;
    [Authored] private BadgeData _focusTestBadge = null!;

    /// <summary>
    /// Only slots that already list a form qualify; a missing record or an empty list is left
    /// alone.
    /// </summary>
    private void UnlockFormsFromBeginning(SlotRecords slot)
    {
        if (slot.Read(_conjugationSavedData)?.V?.Length > 0)
            UnlockForms(slot, _formsToUnlockFromBegining);
    }

    /// <summary>
    /// The hanko, not the old lesson key, decides: a slot that has it gets the new lesson even if
    /// it never listed the old one.
    /// </summary>
    private void ReplaceMasenLesson(SlotRecords slot)
    {
        if (!HasKagawaHanko(slot))
            return;

        var lessons = slot.ReadOrDefault(_lessonSavedData);
        // Except drops the old key and Union adds the new one once, so ["a", "masen"] becomes "a"
        // and the new key, and a null list becomes the new key alone.
        lessons.C = [.. (lessons.C ?? []).Except([MasenLesson]).Union([_kagawaMasterLesson.Key])];
        // The old key must also leave the running lessons, or the slot would still refer to it
        // there. A null list stays null.
        lessons.R = lessons.R?.Where(static running => running.K != MasenLesson).ToArray();
        UnlockForms(slot, _kagawaMasterLesson.Forms);
        slot.Write(_lessonSavedData, lessons);
    }

    private void AddDictionaryFormLesson(SlotRecords slot)
    {
        if (!HasFeature(slot, _kanjidexFeature))
            return;

        var lessons = slot.ReadOrDefault(_lessonSavedData);
        // Forms are granted only when the lesson is newly added; a slot that has it already keeps
        // its forms as they are.
        if (Add(ref lessons.C, _dictionaryFormConjugationVelmiraLesson.Key))
        {
            UnlockForms(slot, [.. _formsToUnlockFromBegining, .. _dictionaryFormConjugationVelmiraLesson.Forms]);
            slot.Write(_lessonSavedData, lessons);
        }

        // Stands outside the condition so that a slot with the lesson but without the feature
        // still receives the feature.
        UnlockFeature(slot, _dictionaryFormFeature);
    }

    private void UnlockDeharimasenForm(SlotRecords slot)
    {
        // Brings the beginning forms too, because UnlockFormsFromBeginning passes over slots whose
        // form list is empty.
        if (HasCompleted(slot, _deharimasenLesson))
            UnlockForms(slot, [.. _formsToUnlockFromBegining, _deharimasenForm]);
    }

    private void UnlockNaAdjectiveNounForm(SlotRecords slot)
    {
        if (HasCompleted(slot, _naAdjectiveIntroLesson))
            UnlockForms(slot, _adjectiveNaNounForm);
    }

    private void UnlockColloquialNegativeForms(SlotRecords slot)
    {
        if (HasCompleted(slot, _naAdjNegationLesson))
            UnlockForms(slot, _presentPlainNegativeColNaAdj, _presentNegativeFormalColNaAdj, _presentPoliteNegativeCasualColNaAdj);
    }

    private void UnlockFocusTest(SlotRecords slot)
    {
        // The feature doubles as the sign that this was done, which keeps the badge from being set
        // to 1 again.
        if (!HasCompleted(slot, _focusTestBeforeLesson) || HasFeature(slot, _focusTestFeature))
            return;

        var badges = slot.ReadOrDefault(_badgeSavedData);
        // Removing any entry with this key before appending leaves exactly one for the badge, with
        // the value 1; entries for other badges are kept.
        badges.B = [.. (badges.B ?? []).Where(badge => badge.K != _focusTestBadge.Key), new BadgeSavedDataSerializable { K = _focusTestBadge.Key, V = 1 }];
        UnlockFeature(slot, _focusTestFeature);
        slot.Write(_badgeSavedData, badges);
    }

    /// <summary>
    /// Comparing with true makes a missing record or list count as not completed.
    /// </summary>
    private bool HasCompleted(SlotRecords slot, LessonData lesson) => slot.Read(_lessonSavedData)?.C?.Contains(lesson.Key) == true;

    private bool HasFeature(SlotRecords slot, FeatureData feature) => slot.Read(_featureSavedData)?.F?.Contains(feature.Key) == true;

    private void UnlockFeature(SlotRecords slot, FeatureData feature)
    {
        var features = slot.ReadOrDefault(_featureSavedData);
        if (Add(ref features.F, feature.Key))
            slot.Write(_featureSavedData, features);
    }

    /// <summary>A slot without the record has the forms of a new game, and keeps them.</summary>
    private void UnlockForms(SlotRecords slot, params UnlockableConjugationForm[] forms)
    {
        // All keys go to Add together, so several forms cost one write at most.
        var unlocked = slot.ReadOrDefault(_conjugationSavedData);
        if (Add(ref unlocked.V, forms.Select(static form => form.Key)))
            slot.Write(_conjugationSavedData, unlocked);
    }
}
