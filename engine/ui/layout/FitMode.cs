/*
 * Says per axis how a ContentFitter sizes its object; a scroll list uses PreferredSize along its
 * scrolling axis.
 */
namespace Trailvex.Engine;

public enum FitMode { Unconstrained, MinSize, PreferredSize }
