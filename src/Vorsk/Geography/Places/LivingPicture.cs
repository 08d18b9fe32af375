/// <summary>The template that <see cref="MapLife"/> adds to every map object with this sprite.</summary>
/// <param name="From">The template's offset from the object's foot.</param>
public sealed record LivingPicture(Sprite Sprite, Template Life, Vector2 From);
