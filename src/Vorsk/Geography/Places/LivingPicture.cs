/// <param name="From">Where its life begins, from its foot.</param>
public sealed record LivingPicture(Sprite Sprite, Template Life, Vector2 From);
