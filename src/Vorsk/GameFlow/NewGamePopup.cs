/*
 * Builds popups from the caller's blueprint and returns the shown object; only the first offers a
 * confirm button, which starts the new game.
 */
using System.Globalization;
using Localization;
using Popups;
using SaveSystem;

/// <summary>Asks for confirmation before a new game, or explains why none can be started.</summary>
public static class NewGamePopup
{
    /// <summary>
    /// StartNewGame is passed as a method, not called, so nothing starts until the player confirms.
    /// </summary>
    public static SceneObject Show(PopupBlueprint blueprint) => PopupManager.Instance.Create(blueprint)
        .SetDescription(new LocalizedString("Popup/NewGameConfirmation"))
        .SetConfirmationButtonText(new LocalizedString("Basic/Yes"))
        .SetCancelButtonText(new LocalizedString("Basic/Cancel"))
        .SetConfirmAction(SaveManager.Instance.StartNewGame)
        .Show();

    /// <summary>
    /// The limit only fills #VALUE in the text. Comparing it with the number of slots is up to the
    /// caller, as in OpenNewGamePopupButton.
    /// </summary>
    public static SceneObject ShowLimitSaveSlotReachedPopup(PopupBlueprint blueprint, int limit, Sprite? warning) => PopupManager.Instance.Create(blueprint)
        .SetDescription(new LocalizedString("OptionMenu/ReachedMaxSaveSlotsWarning").Replace("#VALUE", limit.ToString(CultureInfo.InvariantCulture)))
        .SetHasConfirmButton(false)
        .SetImage(warning)
        .SetCancelButtonText(new LocalizedString("Basic/Ok"))
        .Show();
}
