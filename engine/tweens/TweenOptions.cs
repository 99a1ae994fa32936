namespace Engine;

/// <summary>How a tween runs. Each answers the tween itself, so that they are written one after the other.</summary>
public static class TweenOptions
{
    extension<T>(T tween) where T : Tween
    {
        /// <summary>OutQuad unless set.</summary>
        public T Ease(Ease shape)
        {
            tween.Shape = shape;
            tween.Curve = null;
            return tween;
        }

        public T Ease(Curve curve)
        {
            tween.Curve = curve;
            return tween;
        }

        /// <summary>Waits before its first way.</summary>
        public T Delay(float seconds)
        {
            tween.DelaySeconds = seconds;
            return tween;
        }

        /// <summary>Runs on unscaled time: pauses and battle speed leave it alone.</summary>
        public T Unscaled()
        {
            tween.IsUnscaled = true;
            return tween;
        }

        public T Repeat(int times)
        {
            tween.Times = times;
            return tween;
        }

        /// <summary>Repeats until it is ended.</summary>
        public T Forever() => tween.Repeat(Tween.Endless);

        /// <summary>Each time goes to the end and back again, and takes twice as long.</summary>
        public T ThereAndBack()
        {
            tween.TurnsBack = tween is not TweenSequence ? true : throw new InvalidOperationException("A sequence can't run backwards.");
            return tween;
        }

        /// <summary>Belongs to the target: ends with it, and when all tweens of the target are ended.</summary>
        public T On(EngineObject target)
        {
            tween.Target = target;
            return tween;
        }

        /// <summary>After each change that it makes.</summary>
        public T OnStep(Action call)
        {
            tween.Stepped += call;
            return tween;
        }

        /// <summary>Each time it reaches its end.</summary>
        public T OnComplete(Action call)
        {
            tween.Completed += call;
            return tween;
        }

        /// <summary>When somebody ends it early, completed or not.</summary>
        public T OnKill(Action call)
        {
            tween.Killed += call;
            return tween;
        }
    }
}
