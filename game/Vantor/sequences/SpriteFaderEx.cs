/*
 * Sets the opacity of a sprite by way of its tint.
 */
namespace Vantor;

public static class SpriteFaderEx
{
    public static void SetAlpha(this SpriteRenderer render, float alpha) => render.Tint = render.Tint.WithAlpha(alpha);
}
