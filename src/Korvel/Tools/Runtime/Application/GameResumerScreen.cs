namespace Tools;

/// <summary>Covers the screen after the player came back to the game, until a tap shows that they are ready.</summary>
[AssetPath("Singletons/GameResumerScreen")]
public sealed class GameResumerScreen : SingletonFromAsset<GameResumerScreen>
{
    public void Show() => Object.SetActive(true);

    public void Hide() => Object.SetActive(false);
}
