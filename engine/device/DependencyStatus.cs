/*
 * Names three states; an unset value is Available.
 */
namespace Trailvex.Engine;

public enum DependencyStatus { Available, UnavailableDisabled, UnavailableMissing }
