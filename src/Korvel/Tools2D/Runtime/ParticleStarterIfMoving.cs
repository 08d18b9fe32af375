namespace Tools2D;

/// <summary>Plays the particles of its object while the character moves.</summary>
public sealed class ParticleStarterIfMoving : Component
{
    protected override void OnStarted()
    {
        var particles = this.Get<ParticleSystem>()!;
        this.GetAbove<DirectionDataContainer>()!.IsMoving.Subscribe(isMoving =>
        {
            if (isMoving)
                particles.Play();
            else
                particles.Stop();
        }).AddTo(this);
    }
}
