#pragma once

#include "ui/scroll/SimpleScrollBase.hpp"

#include <vector>

namespace Ui {

// A long list of records. The runtime service is handed to every view together with its record.
template <class Record, class Item, class RuntimeService>
class SimpleScroll : public SimpleScrollBase {
public:
    void Initialize(std::vector<Record> data, int index) {
        Data = std::move(data);
        Build(int(Data.size()), index);
    }
    // The rows that show something now.
    std::vector<engine::Ref<Item>> Items() const {
        std::vector<engine::Ref<Item>> items;
        for (const View& view : Views())
            if (view.IsFilled)
                items.emplace_back(view.Object->Get<Item>());
        return items;
    }
    // For as many records as before.
    void UpdateInitialized(std::vector<Record> data) {
        Data = std::move(data);
        UpdateItems();
    }

protected:
    void SetRuntimeService(RuntimeService& service) { _runtimeServiceData = &service; }
    std::vector<Record> Data;

private:
    void Fill(engine::SceneObject& view, int index) override {
        view.Get<Item>()->Initialize(Data[std::size_t(index)], *_runtimeServiceData);
    }
    RuntimeService* _runtimeServiceData = nullptr;
};

}
