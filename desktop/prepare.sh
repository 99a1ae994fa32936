# Installs what a new Debian machine lacks to run the game and its tests. Sourced by ./play, ./test and ./bench.

# has_all PACKAGE...: whether all of them are installed.
has_all() { dpkg-query -W -f='${db:Status-Status}\n' "$@" 2>/dev/null | grep -c '^installed$' | grep -qx "$#"; }

# install PACKAGE...: brings those that are missing; elsewhere than on Debian it leaves that to the reader of the README.
install() {
    command -v apt-get >/dev/null || return 0
    has_all "$@" && return 0
    echo "Installing: $*" >&2
    # In English, whatever the machine speaks: one of its messages is looked for below.
    local apt=(env LC_ALL=C DEBIAN_FRONTEND=noninteractive apt-get -qq)
    [ "$(id -u)" = 0 ] || apt=(sudo "${apt[@]}")
    local log waiting="" end=$((SECONDS + 300))
    until log=$({ "${apt[@]}" update && "${apt[@]}" install -y "$@"; } 2>&1); do
        if [[ $log != *"Could not get lock"* ]] || [ "$SECONDS" -ge "$end" ]; then
            tail -n 20 <<<"$log" >&2
            echo "Could not install: $*" >&2
            return 1
        fi
        # Debian installs something of its own right after a start.
        [ -n "$waiting" ] || echo "Another installation is running: waiting for its end." >&2
        waiting=yes
        sleep 5
    done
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

# run_tests NAME PROGRAM...: those whose class names contain NAME, or all if it is empty.
run_tests() {
    local filter=() out code total failed
    [ -n "$1" ] && filter=(-class "*$1*")
    out=$(mktemp)
    "${@:2}" -noColor -noLogo "${filter[@]}" | tee "$out"
    code=${PIPESTATUS[0]}
    total=$(sed -n 's/.*Total: \([0-9]*\).*/\1/p' "$out" | tail -n 1)
    failed=$(sed -n 's/.*Errors: \([0-9]*\), Failed: \([0-9]*\).*/\1 \2/p' "$out" | tail -n 1 | awk '{print $1 + $2}')
    # Once more at the end, where somebody looks who sees only the last lines.
    grep -aA 12 ' \[FAIL\]\s*$' "$out"
    rm -f "$out"
    [ "$total" != 0 ] || { echo "No test class is called like that."; return 1; }
    [ -n "$total" ] || { echo "The tests ended early (exit code $code)."; return 1; }
    echo "$((total - failed)) passed, $failed failed"
    return "$code"
}
