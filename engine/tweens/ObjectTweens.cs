namespace Engine;

/// <summary>The tweens of placements, renderers and groups.</summary>
public static class ObjectTweens
{
    extension(Transform transform)
    {
        /// <summary>To a place in the world.</summary>
        public Tween<Vector3> MoveTo(Vector3 position, float seconds) =>
            new(transform, () => transform.Position, at => transform.Position = at, position, seconds, Vector3.Lerp);

        public Tween<Vector3> ScaleTo(Vector3 scale, float seconds) => Scale(transform, scale, seconds, Vector3.Lerp);

        public Tween<Vector3> ScaleTo(float scale, float seconds) => transform.ScaleTo(new Vector3(scale), seconds);

        /// <summary>Swells by so much and swings back to its size. The elasticity, 0 to 1, is how far it swings beyond.</summary>
        public Tween<Vector3> PunchScale(Vector3 by, float seconds, int vibrations = 5, float elasticity = 0.5f) =>
            Scale(transform, by, seconds, (size, most, t) => size + most * Punch.At(t, vibrations, elasticity)).Ease(Ease.Linear);
    }

    extension(RectTransform rect)
    {
        /// <summary>Moves it against its anchors.</summary>
        public Tween<Vector2> SlideTo(Vector2 anchoredPosition, float seconds) =>
            new(rect, () => rect.AnchoredPosition, at => rect.AnchoredPosition = at, anchoredPosition, seconds, Vector2.Lerp);

        /// <summary>Moves the anchors themselves: x and y of the lower left one, then of the upper right one.</summary>
        public Tween<Vector4> AnchorsTo(Vector2 min, Vector2 max, float seconds) =>
            new(rect, () => new Vector4(rect.AnchorMin, rect.AnchorMax.X, rect.AnchorMax.Y),
                to => rect.Place = rect.Place with { AnchorMin = new Vector2(to.X, to.Y), AnchorMax = new Vector2(to.Z, to.W) },
                new Vector4(min, max.X, max.Y), seconds, Vector4.Lerp);
    }

    extension(Renderer renderer)
    {
        public Tween<Color> TintTo(Color color, float seconds) =>
            new(renderer, () => renderer.Tint, to => renderer.Tint = to, color, seconds, Color.Lerp);

        public Tween<float> FadeTo(float alpha, float seconds) =>
            new(renderer, () => renderer.Tint.A, to => renderer.Tint = renderer.Tint.WithAlpha(to), alpha, seconds, float.Lerp);
    }

    extension(CanvasGroup group)
    {
        public Tween<float> FadeTo(float alpha, float seconds) =>
            new(group, () => group.Alpha, to => group.Alpha = to, alpha, seconds, float.Lerp);
    }

    extension(EngineObject target)
    {
        /// <summary>Ends everything that runs on exactly this object or component, where it is or at its end.</summary>
        public void KillTweens(bool complete = false) => Tweens.Each(target, complete, static (tween, complete) => tween.Kill(complete));

        /// <summary>Makes everything that runs on it jump to its end. Quietly: without calling anybody.</summary>
        public void CompleteTweens(bool quietly = false) => Tweens.Each(target, quietly, static (tween, quietly) => tween.Complete(quietly));
    }

    static Tween<Vector3> Scale(Transform transform, Vector3 to, float seconds, Func<Vector3, Vector3, float, Vector3> between) =>
        new(transform, () => transform.LocalScale, scale => transform.LocalScale = scale, to, seconds, between);
}
