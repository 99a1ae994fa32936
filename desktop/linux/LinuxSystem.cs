/// <summary>Without an X server the graphics library is all there is.</summary>
sealed class LinuxSystem : HostSystem
{
    public override string OpenGl => "libGL.so.1";

    public override void Listen() => X11Events.Listen();

    public override bool PassPointer() => X11Events.Heard ? X11Events.PassUpToKey() : base.PassPointer();
}
