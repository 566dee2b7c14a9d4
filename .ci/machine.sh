# Read by play, test and look: brings a fresh Debian or Ubuntu machine, on which only the .NET SDK is installed, to where
# the game can open its window. Where there is no display, the command before a program lends it one: on_screen PROGRAM…
set -euo pipefail
export DOTNET_CLI_TELEMETRY_OPTOUT=1 DOTNET_NOLOGO=1 DOTNET_CLI_UI_LANGUAGE=en
# The SDK asks for a language library that a fresh machine lacks.
export DOTNET_SYSTEM_GLOBALIZATION_INVARIANT=1

packages="libgl1 libgl1-mesa-dri libx11-6 libxrandr2 libxinerama1 libxcursor1 libxi6"
if [ -z "${DISPLAY:-}" ]; then
    packages+=" xvfb xauth"
fi

missing=""
if command -v dpkg >/dev/null; then
    for package in $packages; do
        dpkg -s "$package" 2>/dev/null | grep "ok installed" >/dev/null || missing+=" $package"
    done
    # The sound library's package has another name in every release; this one brings it everywhere.
    /sbin/ldconfig -p | grep libasound.so.2 >/dev/null || missing+=" libasound2-dev"
fi

if [ -n "$missing" ]; then
    echo "Installing system packages that are missing:$missing"
    as_root=""
    [ "$(id -u)" = 0 ] || as_root=sudo
    if ! { $as_root apt-get update -qq && $as_root env DEBIAN_FRONTEND=noninteractive apt-get install -y -qq $missing >/dev/null; }; then
        echo "That did not work. Please install them by hand and start again: apt-get install$missing" >&2
        exit 1
    fi
fi

on_screen() {
    if [ -n "${DISPLAY:-}" ]; then
        "$@"
    else
        xvfb-run --auto-servernum --server-args="-screen 0 1920x1080x24" "$@"
    fi
}

# How many tests and views fit in at once: each keeps a core busy and takes up to 2.5 GB.
count_places() {
    local cores memory
    cores=$(nproc)
    memory=$(awk '/MemAvailable/ { print int($2 / 2500000) }' /proc/meminfo 2>/dev/null || echo 4)
    echo $((cores < memory ? cores : memory > 1 ? memory : 1))
}
