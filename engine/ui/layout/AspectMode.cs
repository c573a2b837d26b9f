/*
 * FitInParent stays within the parent; EnvelopeParent covers it and may overflow.
 */
namespace Trailvex.Engine;

public enum AspectMode { None, WidthControlsHeight, HeightControlsWidth, FitInParent, EnvelopeParent }
