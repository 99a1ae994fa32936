# Installs what a new Debian machine lacks to run the game and its tests. Sourced by ./play, ./test and ./bench.

# has_all PACKAGE...: whether all of them are installed.
has_all() { dpkg-query -W -f='${db:Status-Status}\n' "$@" 2>/dev/null | grep -c '^installed$' | grep -qx "$#"; }

# install PACKAGE...: brings those that are missing; elsewhere than on Debian it leaves that to the reader of the README.
install() {
    command -v apt-get >/dev/null || return 0
    has_all "$@" && return 0
    echo "Installing: $*" >&2
    local sudo=""
    [ "$(id -u)" = 0 ] || sudo=sudo
    { $sudo apt-get update -qq && DEBIAN_FRONTEND=noninteractive $sudo apt-get install -y -qq "$@"; } >/tmp/vantor-install.log 2>&1 ||
        { tail -n 20 /tmp/vantor-install.log >&2; echo "Could not install: $*" >&2; return 1; }
}

install_fonts() { install libfontconfig1 fontconfig fonts-nanum libicu-dev; }

install_graphics() {
    install libgl1 libglx-mesa0 libgl1-mesa-dri libx11-6 libxrandr2 libxinerama1 libxcursor1 libxi6
}

# Without a display it starts a virtual one, which ends with the calling script.
ensure_display() {
    [ -n "${DISPLAY:-}${WAYLAND_DISPLAY:-}" ] && return 0
    [ "$(uname)" = Linux ] || return 0
    install xvfb || return 1
    # The server takes a free number itself and tells it: programs that start at the same moment don't meet.
    # In a session of its own: Ctrl+C is for the program, which needs its display until it has ended.
    local number=""
    exec {told}< <(exec setsid Xvfb -displayfd 1 -screen 0 1920x1080x24 -nolisten tcp -noreset 2>/dev/null)
    virtual_display=$!
    trap 'kill "$virtual_display" 2>/dev/null' EXIT
    read -r -t 20 -u "$told" number || { echo "The virtual display did not start." >&2; return 1; }
    exec {told}<&-
    export DISPLAY=":$number"
    echo "No display here: running in a virtual one ($DISPLAY)." >&2
}

# build [PROJECT]: says only what went wrong.
build() { run_dotnet build "$@"; }

# make_ready PROJECT: builds it into PROJECT/bin/ready, compiled beforehand so that it starts fast.
make_ready() { run_dotnet publish "$1" -o "$1/bin/ready"; }

run_dotnet() {
    local log
    log=$(dotnet "$@" -c Release -v quiet --nologo -clp:"ErrorsOnly;NoSummary" 2>&1) || { echo "$log"; echo "The build failed."; return 1; } >&2
}
