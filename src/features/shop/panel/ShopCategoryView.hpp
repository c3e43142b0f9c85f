#pragma once

#include "engine/drawing/Text.hpp"

namespace Features::Shop {

// The title of a section.
class ShopCategoryView final : public engine::Component {
public:
    void Initialize(std::string title) { _title->SetText(std::move(title)); }

private:
    engine::Ref<engine::Text> _title;
    BOOST_DESCRIBE_CLASS(ShopCategoryView, (), (), (), (_title))
};

}
