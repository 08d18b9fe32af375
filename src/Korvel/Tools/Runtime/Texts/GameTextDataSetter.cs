namespace Tools;

/// <summary>Puts an authored text into the container on its object.</summary>
public sealed class GameTextDataSetter : Component
{
    [Authored] private GameText _gameText = new();

    protected override void OnCreated() => this.Get<GameTextDataContainer>()!.SetValue(_gameText);
}
