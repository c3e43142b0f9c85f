#pragma once

#include "engine/reflection/Describe.hpp"
#include "foundation/names/IndexGenerator.hpp"

#include <string>

namespace Foundation {

// The base of configurations that others know by a number, such as kingdoms and decks of cards. It is made of
// the name, unless the file holds one: so a configuration that got a new name keeps its old number.
struct ConfigAssetIdentifier {
    std::string Name;
    std::int32_t id = 0;

    std::int32_t Id() const { return id != 0 ? id : IndexGenerator::GenerateIndex(Name); }
    void SetupIdentifier() { id = IndexGenerator::GenerateIndex(Name); }
};
BOOST_DESCRIBE_STRUCT(ConfigAssetIdentifier, (), (Name, id))

}
