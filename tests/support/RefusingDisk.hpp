#pragma once

#include <csignal>
#include <sys/resource.h>

// While it lives, this program can write to no file, as with a quota that is used up. It can still make new
// ones and read all.
class RefusingDisk {
public:
    RefusingDisk() {
        std::signal(SIGXFSZ, SIG_IGN); // so that writing fails, not the program
        getrlimit(RLIMIT_FSIZE, &_before);
        const rlimit nothing{.rlim_cur = 0, .rlim_max = _before.rlim_max};
        setrlimit(RLIMIT_FSIZE, &nothing);
    }
    RefusingDisk(const RefusingDisk&) = delete;
    RefusingDisk& operator=(const RefusingDisk&) = delete;
    ~RefusingDisk() { setrlimit(RLIMIT_FSIZE, &_before); }

private:
    rlimit _before{};
};
