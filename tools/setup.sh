# Sourced by the other scripts: checks for the .NET SDK, and installs missing system packages as root or with sudo.

need_dotnet() {
    if ! command -v dotnet >/dev/null || ! dotnet --list-sdks | grep -q '^10\.'; then
        echo "Trailvex needs the .NET 10 SDK. Install it from https://dotnet.microsoft.com/download and run this again." >&2
        exit 1
    fi
}

# need_packages PACKAGE… : installs the missing Debian packages. Does nothing on a system without dpkg.
need_packages() {
    command -v dpkg-query >/dev/null || return 0
    local missing=()
    for package in "$@"; do
        dpkg-query -W -f '${Status}' "$package" 2>/dev/null | grep -q 'install ok installed' || missing+=("$package")
    done
    [ ${#missing[@]} -eq 0 ] && return 0

    local as_root=()
    if [ "$(id -u)" -ne 0 ]; then
        if sudo -n true 2>/dev/null; then as_root=(sudo -n); else
            echo "Please install these packages and run this again: apt-get install ${missing[*]}" >&2
            exit 1
        fi
    fi
    echo "Installing ${missing[*]}"
    export DEBIAN_FRONTEND=noninteractive
    local log; log=$(mktemp)
    if ! { "${as_root[@]}" apt-get update && "${as_root[@]}" apt-get install -y --no-install-recommends "${missing[@]}"; } >"$log" 2>&1; then
        tail -n 20 "$log" >&2
        echo "Could not install ${missing[*]}" >&2
        exit 1
    fi
    rm -f "$log"
}

# Builds desktop/bin/play. Compiled ahead of time, the game starts twice as fast. That compiler is downloaded once.
publish_game() (
    [ -d desktop/bin/play ] || echo "Building the game. The first build takes a minute or two."
    local publish=(dotnet publish desktop --use-current-runtime --no-self-contained --output desktop/bin/play --verbosity quiet -clp:NoSummary)
    # In its first seconds dotnet ignores Ctrl+C, and later ends with an error like any other.
    trap 'kill $!; exit 130' INT
    { "${publish[@]}" -p:PublishReadyToRun=true >/dev/null 2>&1 & wait $!; } || { "${publish[@]}" & wait $!; }
)

# Libraries that the window, OpenGL and sound load at run time.
window_packages=(libx11-6 libxext6 libgl1 libgl1-mesa-dri libasound2)
