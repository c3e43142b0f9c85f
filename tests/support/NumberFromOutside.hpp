#pragma once

#include <cstdlib>

// For tests that play longer when they are asked to: HANDS=10000 build/test/tests/safe_hands_tests
inline int NumberFromOutside(const char* name, int usual) {
    const char* text = std::getenv(name);
    return text ? std::atoi(text) : usual;
}
