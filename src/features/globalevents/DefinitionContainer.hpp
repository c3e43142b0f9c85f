#pragma once

#include "balance/TableContainer.hpp"

#include <string>

namespace Features::GlobalEvents {

// The definitions of one kind of timed content. A kind only names its table and its row, which is a
// DefinitionData:
//     struct PicnicDefinitionContainer final : DefinitionContainer<PicnicDefinitionData> {
//         static constexpr const char* TableName = "Picnic.Definition";
//         using DefinitionContainer::DefinitionContainer;
//     };
template <class Definition>
class DefinitionContainer : public Balance::TableContainer<Definition> {
public:
    using Balance::TableContainer<Definition>::TableContainer;
    // None when there is no such row.
    const Definition* Get(const std::string& gameContentId) const {
        return this->FindBy(&Definition::ID, gameContentId);
    }
};

}
