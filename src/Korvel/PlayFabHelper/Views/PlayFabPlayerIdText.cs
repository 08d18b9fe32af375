/*
 * Shows the player's online id, optionally inside an authored text, and compares it on each update
 * if _dynamic is set.
 */
using TextTools;
using Tools;

namespace PlayFabHelper;

public sealed class PlayFabPlayerIdText : BasicText
{
    /// <summary>"#VALUE" is replaced by the id.</summary>
    [Authored] private Optional<GameText> _textWithValue;
    /// <summary>Follows logins and logouts while it is shown.</summary>
    [Authored] private bool _dynamic;

    private string _lastId = "";

    public string GetText(string id) => id.Length > 0 && _textWithValue.Enabled ? _textWithValue.Value.Replace("#VALUE", id) : id;

    protected override void OnEnabled() => Show(PlayFabManager.Instance.PlayerId);

    protected override void OnUpdate()
    {
        if (_dynamic && PlayFabManager.Instance.PlayerId != _lastId)
            Show(PlayFabManager.Instance.PlayerId);
    }

    /// <summary>
    /// _lastId keeps the raw id, since OnUpdate compares it with PlayerId, and only the displayed
    /// text is escaped.
    /// </summary>
    private void Show(string id) => SetText(GetText(RichText.Literal(_lastId = id)));
}
