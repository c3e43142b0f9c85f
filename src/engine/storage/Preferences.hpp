#pragma once

#include <cstdint>
#include <map>
#include <optional>
#include <string>

namespace engine {

// Small texts that stay on this device under a name. A change is on disk when Set returns.
class Preferences {
public:
    static bool Has(const std::string& key);
    static std::optional<std::string> Get(const std::string& key);
    static void Set(const std::string& key, std::string value);
    static void Remove(const std::string& key);
    static void RemoveAll();
};

}
