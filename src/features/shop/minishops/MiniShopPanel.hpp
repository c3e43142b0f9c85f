#pragma once

#include "engine/templates/Templates.hpp"
#include "ui/panels/PanelBase.hpp"
#include "ui/widgets/PopIn.hpp"

namespace Features::Shop {

class MiniShopPanel final : public Ui::PanelBase {
public:
    engine::Ref<Ui::PopIn> ProductsRoot;
    engine::TemplateHandle ProductTemplate;

private:
    BOOST_DESCRIBE_CLASS(MiniShopPanel, (), (ProductsRoot, ProductTemplate), (), ())
};

}
