using RPG2D;

/// <summary>Puts the teacher of the lesson on its object into the NPC container.</summary>
public sealed class NPCDataSetterFromLesson : Component
{
    protected override void OnCreated()
    {
        var teacher = this.Get<NPCReactiveDataContainer>()!;
        this.Get<LessonReactiveDataContainer>()!.Property.Subscribe(lesson => teacher.SetValue(lesson?.NPC)).AddTo(this);
    }
}
