/*
 * Names three outcomes; an unset value is Skipped, not Completed.
 */
namespace Trailvex.Engine;

public enum AdCompletion { Skipped, Completed, Unknown }
