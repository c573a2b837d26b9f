namespace Trailvex.Engine;

/// <summary>Something that can be heard: what it plays stands in its file.</summary>
public class SoundEvent : Asset;
